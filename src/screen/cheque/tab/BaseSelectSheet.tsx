/*
 * Draws a bottom sheet with a list of services and leads to the page that serves them. `family`
 * settles the title, the icon and the route, while the caller supplies the items and owns the open
 * state. Choosing an item closes the sheet and passes its `code` to the page as `service`.
 */
import type { ComponentProps } from 'react';
import { ScrollableBottemSheet } from '@/commons/components/ScrollableBottemSheet';
import { Picture } from '@/commons/ui/Picture';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useAppNavigation } from '@/state/navigation';

/**
 * `as const` keeps the routes as literal types, so that `navigate` can check them. A new family
 * needs a route that takes a `service` parameter.
 */
const families = {
  inquiry: {
    title: 'dashboard.cheque.inquiryService',
    icon: 'ChequeInquiryServiceIcon',
    route: 'digitalChequeInquiryService',
  },
  guarantee: {
    title: 'dashboard.cheque.guaranteeService',
    icon: 'ChequeGuaranteeIcon',
    route: 'digitalChequeGuaranteeService',
  },
} as const;

type Props = Pick<ComponentProps<typeof ScrollableBottemSheet>, 'isOpen' | 'onClose'> & {
  family: keyof typeof families;
  items: { code: number; name: string }[];
};

/** Lists services that share one page, and opens it on the chosen one. */
export function BaseSelectSheet({ family, items, isOpen, onClose }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { title, icon, route } = families[family];
  return (
    <ScrollableBottemSheet
      isOpen={isOpen}
      onClose={onClose}
      height={400}
      title={t(title)}
      icon={<Picture name={icon} color={colors.orangeTheme} />}
      list={items}
      onSelect={({ code }) => {
        // Closed first, as the caller's page may stay mounted underneath and would otherwise still
        // show the sheet on return.
        onClose();
        navigation.navigate(route, { service: code });
      }}
      back
    />
  );
}
