/*
 * Decides whether a Doc stores fields, elements or plain text.
 */
namespace Engine;

public enum DocKind { Null, Bool, Number, Text, Array, Object }
