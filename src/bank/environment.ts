import { settings } from '@/platform/settings';

const talksTo = (...hosts: string[]) => hosts.includes(settings.apiHost);

export const isProduction = () => talksTo(settings.productionHost);
export const isBankTest = () => talksTo(settings.testHost);
export const isOlvanaPreProduction = () => talksTo(settings.preproductionHost);
export const isOlvanaStaging = () => talksTo(settings.stagingHost);
export const isOlvanaPreProductionOrStaging = () => isOlvanaPreProduction() || isOlvanaStaging();

/** Whether these are the bank's own servers, and not those of a test. */
export const isOlvana = () => isProduction() || isOlvanaPreProduction();
