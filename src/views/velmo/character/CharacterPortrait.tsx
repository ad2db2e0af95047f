import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { GENDERS } from '@/config/game/gameIds';
import { type Layer, useLoadedLayers } from '@/platform/useLoadedLayers';
import type { GameCharacter } from '@/store/game/content';

/** As `screen`, it gives the character the size for the cards and the result of a fight. */
export const FIGHT_PORTRAIT = 'fight';

interface CharacterPortraitProps {
  dataUser: GameCharacter;
  /** The name of the view that shows the character. */
  screen: string;
  /** For the result of a fight. */
  big?: boolean;
}

/** The pictures that make up a character, from the lowest to the top one. */
export function layersOf(character: GameCharacter): Layer[] {
  const { shirt, pant, shoes, hat, glove, gender } = character;
  const { skin, face, hair } = character.beautyCharacter;
  const held = gender === GENDERS.girl ? glove?.imageEquipGirl : glove?.imageEquip;
  const pictures = {
    skin: skin?.imageEquip,
    face: face?.imageEquip,
    hair: hair?.imageEquip,
    pant: pant?.imageEquip,
    hat: hat?.hide ? undefined : hat?.imageEquip,
    shoes: shoes?.imageEquip,
    glove: glove?.hide ? undefined : held,
    shirt: shirt?.imageEquip,
  };
  return Object.entries(pictures).flatMap(([name, picture]) => (picture ? [[name, picture]] : []));
}

/** A character in its clothes. It stands at the bottom of the view that holds it. */
export const CharacterPortrait = memo(function CharacterPortrait(props: CharacterPortraitProps) {
  const { dataUser, screen, big } = props;
  const layers = useLoadedLayers(layersOf(dataUser));
  const inFight = big ? styles.fightBig : styles.fight;
  return (
    <View
      pointerEvents="none"
      testID="character"
      style={[styles.character, screen === FIGHT_PORTRAIT ? inFight : styles.standard]}
    >
      {layers?.map(([name, picture]) => (
        // Without the fade of Android, all layers appear at once.
        <Image key={name} source={picture} fadeDuration={0} style={styles.imgCharacter} />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  character: { position: 'absolute', zIndex: 1, height: '96%', alignSelf: 'center' },
  standard: { width: '100%', bottom: -10 },
  fight: { width: '90%', bottom: 10 },
  fightBig: { width: '95%', bottom: 10 },
  imgCharacter: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    width: '96%',
    height: '96%',
    resizeMode: 'contain',
  },
});
