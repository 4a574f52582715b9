import { Post } from '../../core/cloud/servicePost';
import { orderCalls } from '../payment/orderCalls';

/** Orders as the module itself asks for them. */
export const ordersApi = orderCalls(Post);
