/** How many rooms a home can have, how many devices a room, and how many devices can be put in order. */
export const most = { rooms: 32, devices: 32, sorted: 32 };
