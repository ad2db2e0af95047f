import { Image, StyleSheet, View } from 'react-native';
import { GAME_SCREEN_NAMES } from '@/config/game/gameScreenNames';
import { colors, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import type { GameCharacter, GameHomeEntry } from '@/store/game/content';
import { CharacterPortrait } from '@/views/velmo/character/CharacterPortrait';
import { GameButton } from '@/views/velmo/components/GameButton';
import { GamePage, GameSheet, GameStage } from '@/views/velmo/components/GamePage';
import { useGameMetrics } from '@/views/velmo/components/gameLayout';
import { GameHeader } from '@/views/velmo/header/GameHeader';
import upgrade from '@/views/velmo/static/icon-game/icon-upgrade.png';
import { AbilityPointsModal } from './AbilityPointsModal';
import { BuildingUpgradeModal } from './BuildingUpgradeModal';
import { CardShadow } from './CardShadow';
import { EnergyBadge } from './EnergyBadge';
import { GameNoticesModal } from './GameNoticesModal';
import { CARD_MARGIN, cardSizes } from './homeLayout';
import { HOME_MODALS } from './homeModals';
import { LevelTableModal } from './LevelTableModal';
import { ParameterPanel } from './ParameterPanel';
import { RankInfoModal } from './RankInfoModal';
import { useGameHome } from './useGameHome';

/** The first tab of the game: the character in front of its home, and what it can do. */
export default function GameHomeScreen() {
  const { character, home, opened, open, close, isNoticeOpen, closeNotices } = useGameHome();
  return (
    <View style={styles.screen}>
      {character && home && (
        <GamePage
          header={<GameHeader name={GAME_SCREEN_NAMES.home} testID="gameHome" />}
          scenery="rays"
        >
          <GameStage>
            <View style={styles.containerSide}>
              <HomeCard character={character} home={home} onUpgrade={() => open('building')} />
            </View>
            <GameSheet style={styles.panels}>
              <ParameterPanel type={HOME_MODALS.rank} handle={open} />
              <View style={styles.line} />
              <ParameterPanel type={HOME_MODALS.level} handle={open} />
              <View style={styles.line} />
              <ParameterPanel type={HOME_MODALS.ability} handle={open} />
            </GameSheet>
          </GameStage>
        </GamePage>
      )}
      <GameNoticesModal status={isNoticeOpen} setModalNotice={closeNotices} />
      <BuildingUpgradeModal status={opened === HOME_MODALS.building} handle={close} />
      <RankInfoModal status={opened === HOME_MODALS.rank} handle={close} />
      <LevelTableModal status={opened === HOME_MODALS.level} handle={close} />
      <AbilityPointsModal status={opened === HOME_MODALS.ability} handle={close} />
    </View>
  );
}

interface HomeCardProps {
  character: GameCharacter;
  home: GameHomeEntry;
  onUpgrade: () => void;
}

function HomeCard({ character, home, onUpgrade }: HomeCardProps) {
  const { t } = useTranslation();
  const { cardWidth, cardHeight, pictureHeight } = cardSizes(useGameMetrics());
  return (
    <CardShadow width={cardWidth + 48} height={cardHeight} borderRadius={20}>
      <View style={[styles.userSide, { width: cardWidth, height: pictureHeight }]}>
        <Image source={home.imageUrl} style={styles.bgHome} />
        <EnergyBadge maxEnergy={home.maxEnergy} style={styles.limitEnergy} />
        <CharacterPortrait dataUser={character} screen={GAME_SCREEN_NAMES.home} />
      </View>
      <GameButton
        accessibilityLabel={t('spoken.upgradeHome')}
        onPress={onUpgrade}
        width={100}
        height={45}
        icon={upgrade}
        styleIcon={styles.upgradeIcon}
      />
    </CardShadow>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.ground },
  containerSide: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: CARD_MARGIN,
  },
  userSide: { borderRadius: radius.window },
  bgHome: { width: '100%', height: '100%', borderRadius: 10 },
  limitEnergy: { top: 0, end: 0 },
  upgradeIcon: { width: 30, height: 30, bottom: 3.5 },
  panels: { paddingHorizontal: 0, paddingTop: 6, paddingBottom: 6 },
  line: { height: 1, marginHorizontal: spacing.side, backgroundColor: colors.line },
});
