import './look.css';

export { bookBtn } from './book/card.ts';
export { shelfHtml } from './shelf.ts';
