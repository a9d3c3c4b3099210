/** What makes a coloured button look like candy. */
export const candyShadow =
  'inset 0 2px 1px rgba(255, 255, 255, 0.45), inset 0 -4px 0 rgba(70, 0, 70, 0.17), 0 5px 12px rgba(76, 48, 140, 0.2)';
