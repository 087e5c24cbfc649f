/*
 * Supplies two made-up quests, one for playing and one for installing, neither of them begun. The
 * playing goal is in seconds, 3600 for the 60 minutes in its description.
 */
import { type Quest, QuestType } from '@/core/engagement'

/** What the quests section shows behind its lock. */
export function dummyQuests(): Quest[] {
  // Built anew on each call, so changing a returned quest doesn't affect later callers.
  return [
    {
      id: 'playtime',
      questType: QuestType.PLAYTIME_APP,
      appName: 'Example Game',
      appId: 'com.example.game',
      completed: false,
      reward: { currency: 'gems', amount: 500 },
      endTime: '',
      progress: {
        goal: 3600,
        progress: 0,
        targetLevelName: 'Level 1',
        targetLevelDescription: 'Play for 60 minutes',
      },
    },
    {
      id: 'install',
      questType: QuestType.INSTALL,
      appName: 'Another Game',
      appId: 'com.example.game2',
      completed: false,
      reward: { currency: 'gems', amount: 300 },
      endTime: '',
      progress: { goal: 1, progress: 0, targetLevelName: 'Install', targetLevelDescription: 'Install the app' },
    },
  ]
}
