import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { GameInfo } from '@/api/games/records';
import { i18n } from '@/i18n';
import { Text, ThemeColors } from '@/ui';
import { GameCard } from './GameCard';
import { COLUMN_GAP, GameGrid } from './GameGrid';
import type { GameLists } from './useGameLists';

interface GameSectionsProps {
  lists: GameLists;
  onSelect: (game: GameInfo) => void;
}

export const GameSections = ({ lists: { featured, own, recent }, onSelect }: GameSectionsProps) => (
  <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
    <Section title={i18n.t('FeaturedAdventure')}>
      <GameRow games={featured} onSelect={onSelect} />
    </Section>
    {own.length > 0 && (
      <Section title={i18n.t('MyAdventures')}>
        <GameRow games={own} onSelect={onSelect} />
      </Section>
    )}
    <Section title={i18n.t('RecentUserCreatedAdventures')}>
      <GameGrid games={recent} hasProfile onSelect={onSelect} />
    </Section>
  </ScrollView>
);

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View role="region" aria-label={title} style={styles.section}>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

const GameRow = ({ games, onSelect }: { games: readonly GameInfo[]; onSelect: (game: GameInfo) => void }) => (
  <ScrollView
    horizontal
    keyboardShouldPersistTaps="handled"
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={styles.row}
  >
    {games.map((game) => (
      <GameCard key={game.id} game={game} onSelect={onSelect} />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  content: { paddingBottom: 40 },
  section: { marginTop: 24 },
  title: { marginLeft: 20, marginBottom: 12, fontSize: 18, fontWeight: 'bold', color: ThemeColors.white },
  // Space for the covers' shadows, which a scroller cuts off.
  row: { gap: COLUMN_GAP, paddingHorizontal: 20, paddingVertical: 4 },
});
