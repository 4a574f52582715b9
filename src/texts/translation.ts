/** What is missing in a language is shown in English; a key that English lacks is a mistake. */
export type Translation<English> = { readonly [Key in keyof English]?: string };
