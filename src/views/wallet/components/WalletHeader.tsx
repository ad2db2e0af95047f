import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { IconButton } from '@/components/IconButton';
import { fontWeight, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import brightArrow from '@/static/images_v2/26_1.png';
import arrow from '@/static/images_v2/back.png';
import info from '@/static/images_v2/wallet/info.png';
import hint from '@/static/images_v2/wallet/info_first_view.gif';

interface WalletHeaderProps {
  /** Already translated. */
  text?: string;
  headerTextColor?: string;
  /** Shows the arrow in a colour of its own. */
  blue?: boolean;
  /** Adds the button that explains Trelping. */
  info?: boolean;
  /** False while the user hasn't seen the explanation: the button then moves. */
  visited?: boolean;
}

/** The bar at the top of the wallet's pages. */
export function WalletHeader(props: WalletHeaderProps) {
  const { text, headerTextColor, blue = false, visited = false } = props;
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <View style={styles.bar}>
      <View style={styles.side}>
        <IconButton
          source={blue ? brightArrow : arrow}
          {...ARROW}
          mirrors
          label={t('Back')}
          onPress={() => navigation.goBack()}
        />
      </View>
      <View style={styles.middle}>
        <AppText
          accessibilityRole="header"
          numberOfLines={1}
          style={[styles.title, headerTextColor !== undefined && { color: headerTextColor }]}
        >
          {text}
        </AppText>
      </View>
      <View style={styles.side}>
        {props.info && (
          <IconButton
            source={visited ? info : hint}
            {...INFO}
            label={t('wTrelpingTitle')}
            onPress={() => navigation.navigate('TrelpingInfoPage')}
          />
        )}
      </View>
    </View>
  );
}

const ARROW = { width: 12, height: 22 };
const INFO = { width: 30, height: 30 };

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: spacing.small, zIndex: 9 },
  side: { flex: 1, minWidth: 44, alignItems: 'center' },
  middle: { flex: 8, alignItems: 'center' },
  title: { fontSize: 20, fontWeight: fontWeight.strong },
});
