import { FailureDialog } from '../../commons/ktv/FailureDialog';

type Props = { failure: string; title?: string; onDismiss: () => void };

/** Says why no code has come. */
export function PinFailure({ failure, ...dialog }: Props) {
  return <FailureDialog text={failure} {...dialog} />;
}
