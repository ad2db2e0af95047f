/*
 * Exercises the alert, the modal window, the text field and the back key on one page, and writes
 * their events to a visible log. Every callback reports through the same function, so the log
 * shows the order in which they fired. The alert can be raised from the page or from inside the
 * open window, which shows how the two stack.
 */
import { useRef, useState } from 'react';
import { Button, StyleSheet, Text, View } from 'react-native';
import { colors, radius, spacing } from '@/config/theme';
import { showBlockingAlert } from '@/platform/alert';
import { useNavigatorBackKey } from '@/platform/backKey';
import { closeApp } from '@/platform/closeApp';
import { ModalWindow } from '@/platform/ModalWindow';
import { TextInput } from '@/platform/TextInput';
import { useBackKey } from '@/platform/useBackKey';

export default function Windows() {
  const [open, setOpen] = useState(false);
  const [log, setLog] = useState<readonly string[]>([]);
  // Appends to the latest state rather than to the `log` of this render, so that two events in one
  // batch, such as 'blur' and 'bought', are both kept.
  const note = (event: string) => setLog((before) => [...before, event]);
  // This page has no navigator, so the hook gets a ref that stays null.
  useNavigatorBackKey(useRef(null));
  // Returns true on each press, so the handler reports the key as handled and does not defer to
  // another one.
  useBackKey(() => {
    note('back');
    return true;
  });

  const warn = () =>
    showBlockingAlert({
      title: 'No connection',
      message: 'Velmora needs the internet. Check your connection and start again.',
      button: { text: 'Ok', onPress: () => note('confirmed') },
    });

  return (
    <View style={styles.page}>
      <Text style={styles.text}>log: {log.join(', ')}</Text>
      <Button title="show alert" onPress={warn} />
      <Button title="open window" onPress={() => setOpen(true)} />
      <Button title="close app" onPress={closeApp} />
      <TextInput
        accessibilityLabel="name"
        style={styles.text}
        onBlur={() => note('blur')}
        onSubmitEditing={() => note('submit')}
        onEndEditing={({ nativeEvent }) => note(`end ${nativeEvent.text}`)}
      />
      <ModalWindow visible={open} onHidden={() => note('hidden')}>
        <View style={styles.backdrop}>
          <View style={styles.card}>
            <Text style={styles.text}>Buy this hat for 120 Dol?</Text>
            <Button
              title="buy"
              onPress={() => {
                // Noted before the window is told to close, so 'bought' precedes the 'hidden' that
                // onHidden adds.
                note('bought');
                setOpen(false);
              }}
            />
            <Button title="show alert above" onPress={warn} />
          </View>
        </View>
      </ModalWindow>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: spacing.block, padding: spacing.side, backgroundColor: colors.ground },
  text: { color: colors.text },
  backdrop: { flex: 1, justifyContent: 'center', backgroundColor: colors.backdrop },
  card: {
    gap: spacing.block,
    margin: spacing.side,
    padding: spacing.side,
    borderRadius: radius.card,
    backgroundColor: colors.card,
  },
});
