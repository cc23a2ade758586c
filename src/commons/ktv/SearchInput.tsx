/*
 * Presets a `KTVTextInput` for searching; props from the caller come last and override the
 * presets, and a null or undefined placeholder gives way to the translated one.
 */
import type { ComponentProps } from 'react';
import { useTranslation } from '@/i18n';
import { KTVTextInput } from './KTVTextInput';

/** Takes the term by which a list is searched. */
export function SearchInput({ placeholder, ...props }: ComponentProps<typeof KTVTextInput>) {
  const { t } = useTranslation();
  return (
    <KTVTextInput
      align="start"
      icon="search"
      placeholder={placeholder ?? t('main.search')}
      returnKeyType="search"
      textContentType="none"
      {...props}
    />
  );
}
