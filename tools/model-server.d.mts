export function modelServerPath(): string;
export function buildModelServer(): void;
