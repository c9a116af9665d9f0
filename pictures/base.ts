import { ProductConfig } from '../src/shell/productConfig';

/** Where the game asks for its pictures, seen from the page. */
export const base: string = ProductConfig.ResDomainName;
