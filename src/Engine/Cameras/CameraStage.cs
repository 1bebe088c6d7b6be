/*
 * Names the steps after which VirtualCamera calls its extensions, in order.
 */
namespace Engine;

public enum CameraStage { Body, Aim, Noise }
