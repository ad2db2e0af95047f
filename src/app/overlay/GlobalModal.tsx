import { Image, StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { ConfirmDialog } from '@/components/ConfirmDialog';
import { confirmModalStyles } from '@/components/confirmModalStyles';
import { useAppSelector } from '@/store';

/** The one dialog that any part of the app can raise. Only its buttons' own actions close it. */
export function GlobalModal() {
  const popup = useAppSelector((state) => state.popup);
  const { visible, title, titleStyle, titleIcon, icon, message, isCustom, buttons } = popup;
  // Whoever hides it also empties it: an empty dialog must not fade away for all to see.
  if (!visible) return null;
  return (
    <ConfirmDialog visible buttons={buttons}>
      <View style={styles.titleLine}>
        {titleIcon && <Image source={titleIcon} style={confirmModalStyles.titleIconStyle} />}
        <AppText style={[confirmModalStyles.title, titleStyle]}>{title}</AppText>
      </View>
      {icon && <Image source={icon} resizeMode="contain" style={confirmModalStyles.icon} />}
      <AppText style={isCustom ? confirmModalStyles.message2 : confirmModalStyles.message}>
        {message}
      </AppText>
    </ConfirmDialog>
  );
}

const styles = StyleSheet.create({
  titleLine: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
