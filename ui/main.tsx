import './styles/base.css';
import { reportRepeatedLabelsWith } from '@korvano/shared/metadata/metadata-presentation/unique-labels.ts';
import { createRoot } from 'react-dom/client';
import { reportPageErrors } from './api/report-page-errors.ts';
import { App } from './app/app.tsx';

if (import.meta.env.PROD)
  reportRepeatedLabelsWith((builder, labels) =>
    console.warn(`[metadata] ${builder} returned ${labels.length} repeated label(s)`),
  );

reportPageErrors();
const root = document.getElementById('root');
if (root) createRoot(root).render(<App />);
