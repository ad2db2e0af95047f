/*
 * Draws one reward as three columns, with its picture, unit and percentage side by side. The
 * picture is looked up in rewardIcons by the name that the reward carries, while the styles come
 * from the caller.
 */
import { Image, type ImageStyle, type TextStyle, View, type ViewStyle } from 'react-native';
import { AppText } from '@/components/AppText';
import type { LuckyBoxReward } from '@/config/luckyBoxRewards';
import { rewardIcons } from './rewardIcons';

interface LuckyBoxGuideRowProps {
  item: LuckyBoxReward;
  /**
   * The caller passes the column styles, so that a row can share its widths with the headings
   * above it.
   */
  style: {
    container: ViewStyle;
    firstColumn: ViewStyle;
    secondColumn: ViewStyle;
    thirdColumn: ViewStyle;
    iconStyle: ImageStyle;
    textStyle: TextStyle;
  };
}

/** A reward, its size and its chance. */
export const LuckyBoxGuideRow = ({ item, style }: LuckyBoxGuideRowProps) => (
  <View style={style.container}>
    <View style={style.firstColumn}>
      <Image source={rewardIcons[item.icon]} style={style.iconStyle} />
    </View>
    <View style={style.secondColumn}>
      <AppText style={style.textStyle}>{item.unit}</AppText>
    </View>
    <View style={style.thirdColumn}>
      <AppText style={style.textStyle}>{item.percentage}</AppText>
    </View>
  </View>
);
