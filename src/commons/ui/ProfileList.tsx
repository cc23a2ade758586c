/*
 * Turns the customer's profiles into radio buttons, each with an icon and a title. The choice
 * isn't held here: a press hands the whole profile to `onChoose`, and the mark moves only when the
 * caller passes another `currentCustomer`. The `commercialCustomerId` of a profile does three
 * jobs: it is the React key, it tells the current row, and null in it picks the icon of a person.
 */
import { Fragment, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Profile } from '@/api/answers/profile';
import type { CurrentCustomer } from '@/state/slices/profile';
import { Picture, type PictureName } from './Picture';
import { Pressable } from './Pressable';
import { Row } from './Row';
import { Text } from './Text';
import { colors } from './theme';

type Props = {
  customers: readonly Profile[];
  currentCustomer: CurrentCustomer;
  onChoose: (profile: Profile) => void;
  /** Of a person and of a company. */
  icons: readonly [PictureName, PictureName];
  iconSize: number;
  fontSize: number;
  currentColor: string;
  /** Between the rows. */
  divider?: ReactNode;
  rowStyle?: StyleProp<ViewStyle>;
};

/** For whom the customer may act: for themselves and for companies. Stands on a dark ground. */
export const ProfileList = ({
  customers,
  currentCustomer,
  onChoose,
  icons: [person, company],
  iconSize,
  fontSize,
  currentColor,
  divider,
  rowStyle,
}: Props) =>
  customers.map((profile, index) => {
    // Two nulls are equal, so the person's own row is marked when the current id is null. An
    // `undefined` there would mark no such row, as `===` tells it from null.
    const isCurrent = profile.commercialCustomerId === currentCustomer.commercialCustomerId;
    const color = isCurrent ? currentColor : colors.white;
    return (
      <Fragment key={profile.commercialCustomerId}>
        {index > 0 && divider}
        <Pressable role="radio" aria-checked={isCurrent} onPress={() => onChoose(profile)}>
          <Row style={[{ minHeight: 44, paddingHorizontal: 16, gap: 10 }, rowStyle]}>
            <Picture
              name={profile.commercialCustomerId === null ? person : company}
              size={iconSize}
              color={color}
            />
            <Text size={fontSize} color={color} style={{ flexShrink: 1 }}>
              {profile.title}
            </Text>
          </Row>
        </Pressable>
      </Fragment>
    );
  });
