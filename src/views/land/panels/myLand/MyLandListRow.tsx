import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { colors } from '@/config/theme';
import type { MyLandRow } from '@/database/userSchemas';
import { formatNumber, nounAfter } from '@/helpers/numbers';
import { CertificateButton } from '@/views/land/components/CertificateButton';

interface MyLandListRowProps {
  item: MyLandRow;
  onPressCertificate: (item: MyLandRow) => void;
}

/** A tile in which the user holds land. The button at its end opens its certificate. */
export const MyLandListRow = memo(({ item, onPressCertificate }: MyLandListRowProps) => {
  const shares = item.standard + item.standardCoupon + item.lbLand;
  return (
    <View testID="myLandRow" style={styles.row}>
      <AppText size="body" tone="quiet" style={styles.text}>
        <AppText weight="strong">{item.quadKey}</AppText> (
        <AppText weight="strong" tone="coin">
          {formatNumber(shares)}
        </AppText>{' '}
        {nounAfter(shares, 'share')})
      </AppText>
      <CertificateButton land={item.quadKey} onPress={() => onPressCertificate(item)} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  text: { flex: 1 },
});
