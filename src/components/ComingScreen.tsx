import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { Routes } from '@/config/routes';
import { MessagePage } from './MessagePage';

/** A button that leads on to another screen, as the real screen will have it. */
interface Door {
  title: string;
  open: (navigation: NavigationProp<Routes>) => void;
}

function ComingScreen({ name, door }: { name: string; door?: Door }) {
  const navigation = useNavigation<NavigationProp<Routes>>();
  const button = door && { title: door.title, onPress: () => door.open(navigation) };
  return <MessagePage message={`${name} is on its way.`} button={button} />;
}

/** A placeholder for a screen that a later version brings. */
export const comingScreen = (name: string, door?: Door) => () => (
  <ComingScreen name={name} door={door} />
);

/** The same, with the way back. */
export const comingPage = (name: string) =>
  comingScreen(name, { title: 'Back', open: (navigation) => navigation.goBack() });
