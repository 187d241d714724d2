import { Route, Routes } from 'react-router';
import { StartPage } from '../features/start/start-page.tsx';

/** Every screen by its route. A new route also gets its name in `screen-names.ts`. */
export function AppRoutes() {
  return (
    <Routes>
      <Route path="*" element={<StartPage />} />
    </Routes>
  );
}
