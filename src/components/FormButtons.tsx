import { StyleSheet, View } from 'react-native';
import { spacing } from '@/config/theme';
import { AppButton, BUTTON_TYPE } from './AppButton';

interface FormButtonsProps {
  leave: { title: string; onPress: () => void };
  submit: { title: string; onPress: () => void; ready: boolean };
}

/** The two ways out of a form, side by side as long as their titles have room. */
export const FormButtons = ({ leave, submit: { ready, ...submit } }: FormButtonsProps) => (
  <View style={styles.bottom}>
    <AppButton {...leave} type={BUTTON_TYPE.cancel} bgStyle={styles.button} />
    <AppButton
      {...submit}
      type={ready ? BUTTON_TYPE.submit : BUTTON_TYPE.disabled}
      bgStyle={styles.button}
    />
  </View>
);

const styles = StyleSheet.create({
  bottom: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginHorizontal: 35,
    marginVertical: 20,
    gap: spacing.block,
  },
  button: { flexBasis: 'auto', minWidth: '45%', marginHorizontal: 0 },
});
