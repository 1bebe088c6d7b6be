/*
 * Numbers the rigs from 0, directly as the index into animationClipInfos. A new rig goes before
 * COUNT and needs an entry at its number.
 */
namespace Game;

public enum CharacterRigType : byte { Default, Human, Human2, COUNT }
