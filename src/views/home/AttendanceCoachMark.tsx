import type { NavigationProp } from '@react-navigation/native';
import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnnouncedText } from '@/components/AnnouncedText';
import { PressArea } from '@/components/PressArea';
import type { Routes } from '@/config/routes';
import { colors, fontWeight, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { ModalWindow } from '@/platform/ModalWindow';
import noticeButton from '@/static/images/attendance/attendance_notice_bt.png';

/** How many buttons the tab bar has. That for the attendance is the last. */
const TABS = 4;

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
    <ModalWindow visible={state.isShown} onRequestClose={close}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('Close')}
        onPress={close}
        style={styles.modalBackground}
      />
      <View pointerEvents="box-none" style={[styles.containerBottom, { bottom }]}>
        <PressArea
          accessibilityLabel={t('Attendance')}
          onPress={openAttendance}
          style={styles.itemBottom}
        >
          <Image source={noticeButton} style={styles.picture} />
        </PressArea>
        <View pointerEvents="none" style={styles.bgNotice}>
          <AnnouncedText style={styles.message}>{message}</AnnouncedText>
        </View>
        <View pointerEvents="none" style={styles.pointerPlace}>
          <View style={styles.triangle} />
        </View>
      </View>
    </ModalWindow>
  );
}

const POINTER = 10;

const styles = StyleSheet.create({
  modalBackground: { ...StyleSheet.absoluteFill, backgroundColor: colors.backdrop },
  containerBottom: { position: 'absolute', start: 0, end: 0, height: 55, alignItems: 'flex-end' },
  itemBottom: { width: `${100 / TABS}%`, height: '100%' },
  picture: { width: 50, height: 50 },
  bgNotice: {
    position: 'absolute',
    bottom: 65,
    end: spacing.side,
    width: '67%',
    minHeight: 80,
    justifyContent: 'center',
    paddingHorizontal: spacing.block,
    borderRadius: 15,
    backgroundColor: colors.text,
  },
  // As wide as the button below it, with its point in the middle.
  pointerPlace: {
    position: 'absolute',
    bottom: 65 - POINTER,
    end: 0,
    width: `${100 / TABS}%`,
    alignItems: 'center',
  },
  triangle: {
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
