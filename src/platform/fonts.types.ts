/** Rejects when one of them can't be had. Each family's file is what `require` gives for it. */
export type LoadFonts = (files: Record<string, string | number>) => Promise<unknown>
