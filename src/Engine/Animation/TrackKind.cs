/*
 * Position to Active concern the node itself, Field a component's field.
 */
namespace Engine;

internal enum TrackKind { Position, Rotation, Scale, Active, Field }
