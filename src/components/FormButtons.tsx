import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { spacing } from '@/config/theme';
import { AppButton, BUTTON_TYPE } from './AppButton';

interface FormButtonsProps {
  leave: { title: string; onPress: () => void };
  submit: { title: string; onPress: () => void; ready: boolean };
}

/** From this size on, a title needs the whole width. */
const LARGE_TEXT = 1.2;

/** The two ways out of a form. */
export function FormButtons({ leave, submit: { ready, ...submit } }: FormButtonsProps) {
  const { fontScale } = useWindowDimensions();
  const isStacked = fontScale > LARGE_TEXT;
  const button = [styles.button, isStacked && styles.stacked];
  return (
    <View style={[styles.bottom, !isStacked && styles.row]}>
      <AppButton {...leave} type={BUTTON_TYPE.cancel} bgStyle={button} />
      <AppButton
        {...submit}
        type={ready ? BUTTON_TYPE.submit : BUTTON_TYPE.disabled}
        bgStyle={button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bottom: { marginHorizontal: 35, marginVertical: 20, gap: spacing.block },
  row: { flexDirection: 'row' },
  button: { marginHorizontal: 0 },
  stacked: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' },
});
