/*
 * Draws the input for the receiver's ID, with a control at its end that follows the state of the
 * check. Nothing is kept here: typing goes to receiver.change and the button to receiver.check,
 * and the receiver object that comes back decides what is drawn.
 */
import { Image, StyleSheet, View } from 'react-native';
import { TextField } from '@/components/TextField';
import { colors, fontSize } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import loading from '@/static/images/loading.gif';
import checked from '@/static/images_v2/transfer/checked.png';
import { FieldButton, fieldEnd } from '@/views/wallet/components/FieldButton';
import { type Receiver, SHORTEST_ID } from './useReceiver';

export const ReceiverField = ({ receiver }: { receiver: Receiver }) => (
  <TextField
    value={receiver.id}
    onChangeText={receiver.change}
    accessibilityLabel="ID"
    testID="receiverId"
    style={fieldEnd.row}
    textStyle={styles.text}
  >
    <CheckControl receiver={receiver} />
  </TextField>
);

function CheckControl({ receiver }: { receiver: Receiver }) {
  const { t } = useTranslation();
  // Checked wins over checking in the box, the label and the picture alike. In both states the
  // button is gone, so there is nothing to press while a check runs.
  if (receiver.isChecked || receiver.isChecking) {
    return (
      <View style={[fieldEnd.box, receiver.isChecked ? styles.checked : styles.checking]}>
        <Image
          accessibilityLabel={t(receiver.isChecked ? 'ID_Available' : 'processing')}
          source={receiver.isChecked ? checked : loading}
          style={styles.sign}
        />
      </View>
    );
  }
  return (
    <FieldButton
      title={t('Check')}
      onPress={receiver.check}
      disabled={receiver.id.length < SHORTEST_ID}
      testID="checkReceiver"
    />
  );
}

const styles = StyleSheet.create({
  text: { fontSize: fontSize.heading },
  sign: { width: 22, height: 22 },
  checked: { backgroundColor: colors.card },
  checking: { backgroundColor: colors.disabled },
});
