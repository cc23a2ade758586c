import { Screen } from '@/commons/ktv/Screen';
import { CardServices } from './CardServices';
import { useCounterGuard } from './useCardServices';

/** The card services alone, without the counter's frame and tabs. */
export default function DashboardScreen() {
  useCounterGuard();
  return (
    <Screen>
      <CardServices />
    </Screen>
  );
}
