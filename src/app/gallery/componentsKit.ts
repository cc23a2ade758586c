import { Accordion } from '@/commons/components/Accordion';
import { ActionButton } from '@/commons/components/ActionButton';
import { AppVersion } from '@/commons/components/AppVersion';
import { BranchItem } from '@/commons/components/BranchItem';
import { Carousel } from '@/commons/components/Carousel';
import { CheckboxItem } from '@/commons/components/CheckboxItem';
import { ChequeReceiverRow } from '@/commons/components/ChequeReceiverRow';
import { CopyToClipboardText } from '@/commons/components/CopyToClipboardText';
import { DatePicker } from '@/commons/components/DatePicker';
import { DotLoading } from '@/commons/components/DotLoading';
import { DrawerMenu } from '@/commons/components/DrawerMenu';
import { EmptyState } from '@/commons/components/EmptyState';
import { FeedbackAlert } from '@/commons/components/FeedbackAlert';
import { FullScreenModal } from '@/commons/components/FullScreenModal';
import { HamburgerButton } from '@/commons/components/HamburgerButton';
import { IconWithText } from '@/commons/components/IconWithText';
import { InputWithFloatingLable } from '@/commons/components/InputWithFloatingLable';
import { InputWithIcon } from '@/commons/components/InputWithIcon';
import { RadioButton } from '@/commons/components/RadioButton';
import { ScrollableBottemSheet } from '@/commons/components/ScrollableBottemSheet';
import { SettingItem } from '@/commons/components/SettingItem';
import { ShareOptionsSheet } from '@/commons/components/ShareOptionsSheet';
import { SheetModalNew } from '@/commons/components/SheetModalNew';
import { StandalonePage } from '@/commons/components/StandalonePage';
import { svgIcons } from '@/commons/components/svgIcons';
import { TextAreaWithFloatingLabel } from '@/commons/components/TextAreaWithFloatingLabel';
import { Toast } from '@/commons/components/Toast';
import { Toolbar } from '@/commons/components/Toolbar';
import { UserProfilesPopOver } from '@/commons/components/UserProfilesPopOver';
import { AccountOtpInput } from '@/domain/pin/AccountOtpInput';
import { DalviraRetrieverModal } from '@/domain/pin/token/DalviraRetrieverModal';
import { BankBranches } from '@/screen/cheque/digital/BankBranches';
import { ChequeReceiverCardBox } from '@/screen/cheque/persons/ChequeReceiverCardBox';
import { DrawerMenuContent } from '@/screen/login/DrawerMenuContent';

/**
 * The newer family of widgets by name, in whichever folder a member lies. Pages import a member from its own
 * file: through this list each of them would load all.
 */
export const componentsKit = {
  EmptyState,
  FeedbackAlert,
  SettingItem,
  AppVersion,
  HamburgerButton,
  Toolbar,
  StandalonePage,
  DrawerMenuContent,
  DalviraRetrieverModal,
  BranchItem,
  BankBranches,
  Accordion,
  RadioButton,
  CheckboxItem,
  ActionButton,
  SheetModalNew,
  ShareOptionsSheet,
  TextAreaWithFloatingLabel,
  AccountOtpInput,
  DatePicker,
  UserProfilesPopOver,
  InputWithIcon,
  InputWithFloatingLable,
  ScrollableBottemSheet,
  CopyToClipboardText,
  DrawerMenu,
  DotLoading,
  ChequeReceiverCardBox,
  ChequeReceiverRow,
  Carousel,
  Toast,
  IconWithText,
  FullScreenModal,
  ...svgIcons,
};
