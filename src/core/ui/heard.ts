/**
 * For a plain view that says something to a screen reader. Without it React Native may make no view for it on Android,
 * or one that doesn't hold its words.
 */
export const heard = { importantForAccessibility: 'yes' } as const;
