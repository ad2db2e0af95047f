/*
 * Shows one coin's history together with its picture and name. The kind's name picks the route for
 * the whole history out of transferApi, and CoinHistory gets that function uncalled, with the
 * picture and name as its children.
 */
import { StyleSheet, View } from 'react-native';
import { transferApi } from '@/api/transferApi';
import { AppText } from '@/components/AppText';
import { spacing } from '@/config/theme';
import { KindPicture } from '@/views/wallet/components/KindPicture';
import { CoinHistory } from '@/views/wallet/history/CoinHistory';
import type { TransferKind } from './transferKinds';

/** All that the user has paid and received in one coin. */
export const TransferHistory = ({ kind }: { kind: TransferKind }) => (
  <CoinHistory kind={kind} fetchWhole={transferApi[kind.name].fullHistory}>
    <View style={styles.coin}>
      <KindPicture kind={kind.name} />
      <AppText size="body">{kind.name}</AppText>
    </View>
  </CoinHistory>
);

const styles = StyleSheet.create({
  coin: { flexDirection: 'row', alignItems: 'center', gap: spacing.small },
});
