export const ANIMATIONS: Record<string, object> = {}
