/*
 * Describes methods that are handed a Node and return nothing.
 */
namespace Varnel.Base;

public delegate void UiPrefabReadyCallback(Node instance);
