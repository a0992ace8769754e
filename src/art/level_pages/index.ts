import './pages.ts';
