// Conversations with the bank.

import { message, model } from '../form';
import { RequestBase, ResponseBase } from './frame';

export class MessageListModel extends model({
  id: [50, 'number'],
  subject: [51, 'numericString'],
  adminGroupTitle: [52, 'numericString'],
  date: [53, 'date'],
  creationDate: [54, 'numericString'],
  isFromOldIb: [55, 'boolean'],
  isRead: [56, 'boolean'],
  applicationId: [57, 'number'],
  groupName: [58, 'numericString'],
}) {}

export class GetChatListResponse extends message(ResponseBase, {
  list: [30, 'object[]', MessageListModel],
}) {}

export class ChatDetailsRequest extends message(RequestBase, {
  id: [30, 'number'],
  isFromOldIb: [31, 'boolean'],
}) {}

export class ReplyMessage extends model({
  id: [50, 'number'],
  adminUserId: [51, 'number'],
  body: [52, 'numericString'],
  date: [53, 'numericString'],
}) {}

export class ChatDetailsResponse extends message(ResponseBase, {
  subject: [30, 'numericString'],
  adminGroupTitle: [31, 'numericString'],
  chatHeadId: [32, 'number'],
  chats: [33, 'object[]', ReplyMessage],
  fullName: [34, 'numericString'],
}) {}

export class AdminGroupModel extends model({
  id: [50, 'number'],
  // The bank knows no other index for it: place and type word tell it from `id`.
  title: [50, 'numericString'],
}) {}

export class ChatAdminGroupListRequest extends RequestBase {}

export class ChatAdminGroupListResponse extends message(ResponseBase, {
  list: [30, 'object[]', AdminGroupModel],
}) {}

export class AddReplyChatRequest extends message(RequestBase, {
  chatHeadId: [30, 'number'],
  body: [31, 'numericString'],
}) {}

export class AddReplyChatResponse extends message(ResponseBase, {
  id: [30, 'number'],
  adminUserId: [31, 'number'],
  body: [32, 'numericString'],
  date: [33, 'numericString'],
}) {}

export class AddMessageChatRequest extends message(RequestBase, {
  adminGroupId: [30, 'number'],
  subject: [31, 'numericString'],
  body: [32, 'numericString'],
}) {}

export class AddMessageChatResponse extends ResponseBase {}

export class DeleteChatMessageRequest extends message(RequestBase, {
  iD: [30, 'number'],
}) {}

export class DeleteChatMessageResponse extends ResponseBase {}
