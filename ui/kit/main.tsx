import '../styles/base.css';
import './kit.css';
import { createRoot } from 'react-dom/client';
import { HashRouter, Route, Routes } from 'react-router';
import { ControlProvider } from '../app/app.tsx';
import { ThemeProvider } from '../app/theme.tsx';
import { DialogSample } from './dialog-sample.tsx';
import { KitPage } from './kit-page.tsx';
import { ScreenSample } from './screen-sample.tsx';
import { SettingsSample } from './settings-sample.tsx';

const root = document.getElementById('root');
if (root) {
  createRoot(root).render(
    <ThemeProvider>
      <HashRouter>
        <ControlProvider>
          <div className="kitFrame">
            <Routes>
              <Route path="/dialog" element={<DialogSample />} />
              <Route path="/screen" element={<ScreenSample />} />
              <Route path="/settings" element={<SettingsSample />} />
              <Route path="*" element={<KitPage />} />
            </Routes>
          </div>
        </ControlProvider>
      </HashRouter>
    </ThemeProvider>,
  );
}
