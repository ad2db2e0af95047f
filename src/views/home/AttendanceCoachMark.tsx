import type { NavigationProp } from '@react-navigation/native';
import { useState } from 'react';
import { Dimensions, Image, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import type { Routes } from '@/config/routes';
import { colors, fontWeight, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { ModalWindow } from '@/platform/ModalWindow';
import noticeButton from '@/static/images/attendance/attendance_notice_bt.png';

interface CoachMarkSlot {
  id: number;
  imageUrl?: typeof noticeButton;
}

/** The bar lies over the tab bar, and all its slots are as wide as each other. */
const SLOTS: readonly CoachMarkSlot[] = [
  { id: 1 },
  { id: 2 },
  { id: 3 },
  { id: 4 },
  { id: 5, imageUrl: noticeButton },
  { id: 6 },
];

interface AttendanceCoachMarkProps {
  /** A press closes the layer. It opens again once this was false in between. */
  isVisible: boolean;
  navigation: NavigationProp<Routes>;
  message: string;
}

/** Reminds the user to check in today, and points to the tab where that is done. */
export function AttendanceCoachMark({ isVisible, navigation, message }: AttendanceCoachMarkProps) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const [state, setState] = useState({ isVisible, isShown: isVisible });
  if (state.isVisible !== isVisible) setState({ isVisible, isShown: isVisible });
  const close = () => setState({ isVisible, isShown: false });
  const openAttendance = () => {
    navigation.navigate('AttendanceTab');
    close();
  };
  return (
    <ModalWindow visible={state.isShown}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('Close')}
        onPress={close}
        style={styles.modalBackground}
      />
      <View pointerEvents="box-none" style={[styles.containerBottom, { bottom }]}>
        {SLOTS.map(({ id, imageUrl }) => (
          <View key={id} pointerEvents="box-none" style={styles.itemBottom}>
            {imageUrl && (
              <PressArea accessibilityLabel={t('Attendance')} onPress={openAttendance}>
                <Image source={imageUrl} style={styles.picture} />
              </PressArea>
            )}
          </View>
        ))}
        <View pointerEvents="none" style={styles.bgNotice}>
          <AppText style={styles.message}>{message}</AppText>
          <View style={styles.triangle} />
        </View>
      </View>
    </ModalWindow>
  );
}

const WIDTH = Dimensions.get('window').width;
const UNIT = WIDTH / 6;
const POINTER = 10;

const styles = StyleSheet.create({
  modalBackground: { ...StyleSheet.absoluteFill, backgroundColor: colors.backdrop },
  containerBottom: {
    position: 'absolute',
    left: -UNIT,
    flexDirection: 'row',
    width: WIDTH + UNIT,
    height: 55,
  },
  itemBottom: { width: (WIDTH + UNIT) / 6, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 50, height: 50 },
  bgNotice: {
    position: 'absolute',
    bottom: 65,
    right: UNIT,
    width: 4 * UNIT,
    height: 80,
    justifyContent: 'center',
    paddingHorizontal: spacing.block,
    borderRadius: 15,
    backgroundColor: colors.text,
  },
  triangle: {
    position: 'absolute',
    bottom: -POINTER,
    right: WIDTH / 12 + 5,
    borderWidth: POINTER,
    borderBottomWidth: 0,
    borderColor: colors.clear,
    borderTopColor: colors.text,
  },
  message: {
    fontSize: 19,
    fontWeight: fontWeight.strong,
    textAlign: 'center',
    color: colors.ground,
  },
});
