/** From left to right: two digits, a letter, three digits, the region. */
export type CarPlate = { leftPart: number; textPart: string; middlePart: number; rightPart: number };

export type TollTag = {
  etcSerial: string;
  status: string;
  balance?: number;
  carType?: string;
  carPlate?: CarPlate | null;
  /** What the bank allows: "EtcInfo", "EtcCharge", "EtcTransferCharge", "EtcInactivation", "EtcBlock". */
  etcOperations: string[];
};

export type TollTags = { list: TollTag[] };

export type TollTagDetails = {
  info: {
    serial: string;
    type: string;
    status: string;
    car: string;
    carPlate: CarPlate | null;
    owner: string;
    firstName: string;
    lastName: string;
    nationalCode: string;
    businessCode: string;
    customerType: number;
    mobileNumber: string;
    postalCode: string;
    address: string;
    cityCode: number;
    provinceCode: number;
    isMine: boolean;
    hasUser: boolean;
    usernames: string[];
  };
};

/** A charge lies between the two and is a multiple of the coefficient; in rials. */
export type EtcChargeConfig = { minAmount: number; maxAmount: number; coefficientAmount: number };

export type RepeatCharges = { list: { id: number; serial: string; sourceCard: string; amount: string }[] };
