export type Conversation = {
  id: number;
  subject: string;
  adminGroupTitle: string;
  date: string;
  unreadMessageCount?: number;
  /** Begun in the former internet bank. */
  isFromOldIb: boolean;
};

export type Conversations = { list: Conversation[] };

export type ChatMessage = {
  id: number;
  body: string;
  /** YYYY/MM/DD HH:mm, Jalali in Persian. */
  date: string;
  /** Where the customer wrote it: 7 is this app. */
  applicationId?: number;
  /** Whoever answered for the bank. */
  adminUserId?: number | null;
};

/** The newest message comes first. */
export type ChatThread = {
  chatHeadId: number;
  subject: string;
  adminGroupTitle: string;
  chats: ChatMessage[];
};

export type AdminGroups = { list: { id: number; title: string }[] };
