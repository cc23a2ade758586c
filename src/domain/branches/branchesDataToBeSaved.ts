import branchesData from './branchesData.json';

/** The app's own branches, with no more than a list needs: for whoever picks one before the bank's have come. */
export const branchesDataToBeSaved = branchesData.map(
  ({ BranchNameFa: branchName, branchCode, BranchCityFa: branchCity, AddressFa: address }) => ({
    branchName,
    branchCode,
    branchCity,
    address,
  }),
);
