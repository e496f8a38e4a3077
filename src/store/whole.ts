import { addSlices } from '.';
import { later } from './laterSlices';

/** The store with the tables of all features: what a browser fetches once the first page stands, and what tests begin with. */
export * from '.';

addSlices(later);
