import { type ComponentType, useEffect, useState } from 'react';
import { LongWait, Spinner } from '@/commons/ui/Spinner';
import { useStopSecondTap } from '@/commons/ui/secondTap';
import { useTranslation } from '@/i18n';
import { returnFocus } from '@/platform/focus';
import type { AppNavigation } from '@/state/navigation';
import { FaultBoundary } from '../FaultBoundary';
import { PageFault } from './PageFault';
import { Way, WaysOn } from './WaysOn';

/** A page whose code is loaded when it is first shown, or ahead of that by `load`. */
export function lazyScreen<Props extends object>(loader: () => Promise<{ default: ComponentType<Props> }>) {
  let loaded: ComponentType<Props> | undefined;
  const load = async () => {
    loaded ??= (await loader()).default;
    return loaded;
  };

  // biome-ignore lint/correctness/noComponentHookFactories: called once for each page, while the app starts
  function LazyScreenWrapper(props: Props) {
    // Also draws the page again when the language changes.
    const { t } = useTranslation();
    const [Page, setPage] = useState(() => loaded);
    const [failed, setFailed] = useState(false);
    useStopSecondTap(Page);

    useEffect(() => {
      if (Page || failed) return;
      load().then(
        (page) => setPage(() => page),
        (error) => {
          console.error(error);
          setFailed(true);
        },
      );
    }, [Page, failed]);
    useEffect(() => {
      if (failed) returnFocus();
    }, [failed]);

    // A menu is loaded like a page, but has no route that it could leave.
    const { navigation, route } = props as { navigation?: AppNavigation; route?: object };
    const leavable = route && navigation;
    if (Page)
      return (
        <FaultBoundary
          instead={(drawAgain) =>
            leavable ? (
              <PageFault navigation={leavable} drawAgain={drawAgain} />
            ) : (
              <WaysOn text={t('common.pageFault')} />
            )
          }
        >
          <Page {...props} />
        </FaultBoundary>
      );
    return failed ? (
      <WaysOn text={t('main.connectionError')}>
        <Way text={t('main.retry')} onPress={() => setFailed(false)} />
        {leavable?.canGoBack() && <Way text={t('common.goBack')} onPress={leavable.goBack} />}
      </WaysOn>
    ) : (
      <WaysOn>
        <LongWait>
          <Spinner />
        </LongWait>
      </WaysOn>
    );
  }

  return Object.assign(LazyScreenWrapper, { load });
}
