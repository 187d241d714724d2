export function modelProgramsFolder(): string;
export function modelServerPath(): string;
export function pictureReaderPath(): string;
export function buildModelServer(): void;
