/** The app's own list has only the first four. */
export type BankBranch = {
  branchName: string;
  branchCode: string;
  branchCity: string;
  address: string;
  postalCode?: string;
  /** The telephone code of the city, without its leading zero. */
  branchCitycode?: string;
  branchOfficerPhone?: string;
  bankingServicesPhone?: string;
  latitude?: string | number;
  longitude?: string | number;
  /** 1 a branch, 2 a cash machine, 3 a kiosk. */
  type?: number;
};

export type BankBranches = { branches: BankBranch[] };
