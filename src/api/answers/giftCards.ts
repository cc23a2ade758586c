/** Addresses of pictures follow the configuration's `giftCardImgBaseAddress`. */
export type GiftCardSpecification = {
  /** `imageProfileSubCategoryId` is, despite its name, the id of a category. */
  images: { id: number; address: string; imageProfileSubCategoryId: number; isEnable: boolean }[];
  imageCategories: {
    id: number;
    categoryName: string;
    /** The icon, and the icon of the chosen category. */
    address: string;
    address2: string;
    isEnable: boolean;
  }[];
  imageSubCategories: unknown[];
  amounts: { id: number; amount: number }[];
  texts: { text: string }[];
};

export type GiftCardOrder = {
  id: number;
  pan: string;
  status: 'Registered' | 'Sent';
  giftCardProfileImageId: number;
  giftCardProfileAmountId: number;
  giftCardProfileText: string;
  color: string;
  font: string;
  cvv2: string;
  /** YYMM */
  expirationDate: string;
  mobileNumber: string;
};

export type GiftCardOrders = { giftCards: GiftCardOrder[] };

export type GiftCardFee = { feeAmount: number };

export type GiftCardResult = {
  result: {
    processInstanceId: number;
    variables: {
      giftCardpan: string;
      giftCardCvv2: string;
      giftCardExpireDate: string;
      giftCardProfileImageId: number;
      giftCardProfileText: string;
      color: string;
      font: string;
      /** The order's id. */
      result: { id: number };
    };
  };
};

/** `expDate` is YYMM. */
export type GiftCardCvv2 = { cvv2: string; expDate: string };
