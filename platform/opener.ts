/** Hands files and addresses to the programs that the person has chosen for them. */
export interface Opener {
  openAddress(address: string): Promise<void>;
  /** Rejects with the reason when no program opens the file. */
  openFile(path: string): Promise<void>;
  showInFolder(path: string): Promise<void>;
}
