// Whom the badge of a business shows.
export { STAFF } from './staff';
