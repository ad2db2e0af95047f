/*
 * Draws a fighter as a card with a name, a portrait and one band for each ability. The same
 * component serves both sides, but their numbers come from different places: the rival's from the
 * match, the player's from a copy of the store's values. That copy is renewed when the screen
 * gains or loses focus, or when the card is mounted anew with another key, as Fighters does after
 * a fight.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { Image, View } from 'react-native';
import type { GameAbility, MatchData } from '@/api/contract/gameRecords';
import { AppText } from '@/components/AppText';
import { sizedStyles } from '@/components/sizedStyles';
import { colors, fontWeight, spacing } from '@/config/theme';
import { cssBackground } from '@/platform/cssBackground';
import { useAppSelector } from '@/store';
import type { GameCharacter } from '@/store/game/content';
import { CharacterPortrait, FIGHT_PORTRAIT } from '@/views/velmo/character/CharacterPortrait';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import { GAME_ABILITIES } from '@/views/velmo/tables/abilities';

export const FIGHTER_TYPE_ME = 'me';
export const FIGHTER_TYPE_RIVAL = 'rival';

interface FighterCardProps {
  dataUser: GameCharacter;
  /**
   * Decides the name, the tint and the source of the abilities. For the rival, params should be
   * given too, or the name and values stay blank.
   */
  type: typeof FIGHTER_TYPE_ME | typeof FIGHTER_TYPE_RIVAL;
  /** Who the rival is. The player's own values come from the store. */
  params?: MatchData['rival'];
}

/**
 * The player's values as they were when the screen got the focus. The answer to a match has the values
 * after the fight already, and they would give away how it ends.
 */
function useOwnAbility(): GameAbility | undefined {
  const isFocused = useIsFocused();
  const ability = useAppSelector((state) => state.userVelmoReducer.userPellgrove.ability);
  // The focus is stored next to the values, so that a change of focus can be told from a mere
  // change of the values. If power falls from 1 to 0 while the focus stays, the card goes on
  // showing 1.
  const [seen, setSeen] = useState({ isFocused, ability });
  // Setting state while rendering makes React render again at once, before the old values reach
  // the screen. The condition is false on that second pass, which prevents a loop.
  if (seen.isFocused !== isFocused) setSeen({ isFocused, ability });
  return seen.ability;
}

/** One side of a fight: who it is, and how strong. */
export function FighterCard({ dataUser, type, params }: FighterCardProps) {
  const styles = stylesFor(useGameMetrics());
  // Hooks can't be called conditionally, so the rival's card runs this as well and ignores the
  // result.
  const ownAbility = useOwnAbility();
  const isMe = type === FIGHTER_TYPE_ME;
  const ability = isMe ? ownAbility : params?.ability;
  // The line under a band is left out for the last ability. This relies on ids that count from 1,
  // so that the last id equals the length of the list.
  return (
    <View style={styles.card}>
      <View style={styles.band}>
        <AppText numberOfLines={1} maxFontSizeMultiplier={1} style={styles.text}>
          {isMe ? 'ME' : params?.name}
        </AppText>
      </View>
      <View style={[styles.portrait, isMe ? styles.mine : styles.rivals]}>
        <CharacterPortrait dataUser={dataUser} screen={FIGHT_PORTRAIT} />
      </View>
      {GAME_ABILITIES.map(({ id, name, imageUrl }) => (
        <View
          key={id}
          accessible
          accessibilityRole="image"
          accessibilityLabel={`${name} ${ability?.[name] ?? ''}`}
          style={[styles.band, id !== GAME_ABILITIES.length && styles.lined]}
        >
          <Image source={imageUrl} style={styles.icon} />
          <AppText maxFontSizeMultiplier={1} style={styles.text}>
            {ability?.[name]}
          </AppText>
        </View>
      ))}
    </View>
  );
}

/**
 * Appends two hex digits of opacity, so the colour has to be in the form #rrggbb. 50 is 80 of 255,
 * about a third, and 00 is fully transparent.
 */
const tint = (color: string) => cssBackground([`linear-gradient(${color}50, ${color}00)`]);

/**
 * At a width of 360 a card takes 150, which leaves 60 around and between the two. The portrait
 * gets five times the height of a band.
 */
const stylesFor = sizedStyles(({ width }: GameMetrics) => ({
  card: {
    flex: 1,
    width: width / 2.4,
    marginVertical: spacing.medium,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: 10,
    backgroundColor: colors.card,
    elevation: 5,
  },
  band: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.small,
    paddingHorizontal: spacing.small,
    borderColor: colors.line,
  },
  lined: { borderBottomWidth: 1 },
  portrait: {
    flex: 5,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  mine: tint(colors.action),
  rivals: tint(colors.danger),
  // On a low window the bands are lower than it.
  icon: {
    width: width / 12,
    height: '90%',
    maxHeight: width / 12,
    resizeMode: 'contain',
  },
  text: { fontSize: 15, fontWeight: fontWeight.strong },
}));
