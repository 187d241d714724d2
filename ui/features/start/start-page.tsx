import './start-page.css';
import { BrandMark, Wordmark } from '../../components/brand.tsx';

/** What the window shows as long as there is no vault to open. */
export function StartPage() {
  return (
    <main className="startPage">
      <BrandMark size={72} />
      <h1>
        <Wordmark />
      </h1>
      <p>The papers of your life, kept private on this computer.</p>
    </main>
  );
}
