// Things that shake and lamps that go on and off, for materials with the keyword ANIMATED_OBJECT.
uniform int ANIMATED_OBJECT;
uniform vec4 _ShakeStrength;     // how far, along each axis
uniform vec4 _ShakeFrequency;    // how often a second
uniform vec4 _AnimatedLights;    // waves a second, how dark they get, waves a unit
uniform float _CustomTime;

vec3 shaken(vec3 p)
{
    if (ANIMATED_OBJECT == 0) return p;
    return p + _ShakeStrength.xyz * sin(6.2831853 * _ShakeFrequency.xyz * _CustomTime);
}

float lampAt(vec3 p)
{
    if (ANIMATED_OBJECT == 0) return 1.0;
    return 1.0 - _AnimatedLights.y * (0.5 + 0.5 * sin(6.2831853 * (_AnimatedLights.x * _CustomTime + _AnimatedLights.z * p.x)));
}
