import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { MatchData } from '@/api/contract/gameRecords';
import { useTranslation } from '@/locales/useTranslation';
import { AnimatedView } from '@/platform/AnimatedView';
import { useAppSelector } from '@/store';
import type { GameCharacter } from '@/store/game/content';
import banner from '@/views/velmo/static/banner-fight.png';
import { characterOf } from '@/views/velmo/tables/gameContent';
import { FIGHTER_TYPE_ME, FIGHTER_TYPE_RIVAL, FighterCard } from './FighterCard';
import { growing, meeting } from './fightMotion';

type Rival = MatchData['rival'];

/** The service doesn't send a rival's gender, but each look is made for one. */
function characterOfRival({ items, beauty }: Rival): GameCharacter | undefined {
  const character = characterOf({ items, beauty: { ...beauty, gender: 0 } });
  return character && { ...character, gender: character.beautyCharacter.skin?.value };
}

/** The player's card, alone in the middle until a rival comes in. */
export function Fighters({ rival }: { rival: Rival | undefined }) {
  const me = useAppSelector((state) => state.userVelmoReducer.usedItem);
  const { givingWay, comingIn } = meeting[useTranslation().direction];
  // After a fight the player's card is a new one, which shows what the fight has changed.
  const [last, setLast] = useState({ rival, fights: 0 });
  if (last.rival !== rival) setLast({ rival, fights: last.fights + (rival ? 0 : 1) });
  const rivalsCharacter = rival && characterOfRival(rival);
  return (
    <View style={styles.row}>
      {me && (
        <AnimatedView motion={rival && givingWay}>
          <FighterCard key={last.fights} dataUser={me} type={FIGHTER_TYPE_ME} />
        </AnimatedView>
      )}
      {rivalsCharacter && (
        <>
          <AnimatedView motion={comingIn}>
            <FighterCard dataUser={rivalsCharacter} type={FIGHTER_TYPE_RIVAL} params={rival} />
          </AnimatedView>
          <View pointerEvents="none" style={styles.banner}>
            <AnimatedView motion={growing}>
              <Image source={banner} style={styles.versus} />
            </AnimatedView>
          </View>
        </>
      )}
    </View>
  );
}

const VERSUS = 110;

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', justifyContent: 'space-evenly' },
  /** Between the feet of the two. */
  banner: { ...StyleSheet.absoluteFill, top: '60%', marginTop: -VERSUS / 2, alignItems: 'center' },
  versus: { width: VERSUS, height: VERSUS },
});
