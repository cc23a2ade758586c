import { View } from 'react-native';
import {
  type BankMark,
  getBackgroundImage,
  getBankNameTextColor,
  getCardNumberTextColor,
} from '@/bank/bankPictures';
import { svgIcons } from '@/commons/components/svgIcons';
import { commonImages } from '@/commons/ktv/commonImages';
import { KTVIcon } from '@/commons/ktv/KTVIcon';
import { LoadingComponent } from '@/commons/ktv/LoadingComponent';
import { bankMarks } from '@/commons/ui/bankMarks';
import { CardFace } from '@/commons/ui/CardFace';
import { Picture, type PictureName } from '@/commons/ui/Picture';
import { ktvGlyphs, plainGlyphs } from '@/commons/ui/pictureNames';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import type { Samples } from '../samples';

const Grid = ({ children }: { children: React.ReactNode }) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap' }}>{children}</View>
);

const Named = ({ name, children }: { name: string; children: React.ReactNode }) => (
  <View style={{ width: '20%', height: 76, alignItems: 'center', gap: 4 }}>
    {children}
    <Text size={fonts.veryVerySmallFont} align="center">
      {name.replace('Icon', '')}
    </Text>
  </View>
);

const Pictures = ({ names }: { names: readonly string[] }) => (
  <Grid>
    {names.map((name) => (
      <Named key={name} name={name}>
        <Picture name={name as PictureName} size={28} />
      </Named>
    ))}
  </Grid>
);

const turned = { transform: [{ rotate: '22.5deg' }] };

export const samples: Samples = {
  KTVIcon: () => (
    <Grid>
      <KTVIcon name="bell" onPress={() => {}} BadgeCount={12} />
      <KTVIcon name="message" size={28} color={colors.orangeTheme} BadgeCount="3" badgeColor={colors.blue} />
      <KTVIcon name="plus" style={turned} />
      <KTVIcon name={null} />
      <KTVIcon />
      <KTVIcon name="Olvana" size={40} />
    </Grid>
  ),
  LoadingComponent: () => (
    <Grid>
      <LoadingComponent />
      <LoadingComponent loading />
      <LoadingComponent disabled />
    </Grid>
  ),
  commonImages: () => (
    <View style={{ height: 160, borderRadius: 12, overflow: 'hidden' }}>
      <Picture name={commonImages.OlvanaCard} />
      <Picture name="LogoWithTextIcon" size={40} />
      <Picture name={commonImages.Ellipse} />
    </View>
  ),
  svgIcons: () => (
    <Grid>
      {Object.entries(svgIcons).map(([name, Icon]) => (
        <Named key={name} name={name}>
          <Icon width={28} />
        </Named>
      ))}
    </Grid>
  ),
  'Names of the older widgets': () => <Pictures names={[...Object.keys(ktvGlyphs), 'olvana_icon']} />,
  Banks: () => <Pictures names={['Olvana', ...Object.keys(bankMarks)]} />,
  'Glyphs by their own names': () => <Pictures names={plainGlyphs} />,
  CardFace: () => (
    <Grid>
      {(['Olvana', ...Object.keys(bankMarks)] as BankMark[])
        .filter((bank) => getBackgroundImage(bank) === bank && bank !== 'unknown_bank')
        .map((bank) => (
          <View key={bank} style={{ width: '50%', padding: 4 }}>
            <View style={{ height: 100, borderRadius: 8, overflow: 'hidden', padding: 8, gap: 16 }}>
              <CardFace bank={bank} />
              <Text weight="Bold" color={getBankNameTextColor(bank)}>
                {bank}
              </Text>
              <Text align="center" color={getCardNumberTextColor(bank)}>
                6037 9911 1234 5678
              </Text>
            </View>
          </View>
        ))}
    </Grid>
  ),
};
