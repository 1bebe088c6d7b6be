// Where things are seen. The road bends away from the view point: what lies ahead is moved aside and down, more with
// every unit. Nothing but the picture knows of it.
uniform mat4 World;
uniform mat4 ViewProjection;
uniform vec3 Origin;

uniform vec4 _ViewPoint = vec4(0.0, 0.0, 0.0, 1.0);
uniform float _ConstantHCurveStrength;
uniform float _ConstantVCurveStrength;
uniform float _Curve1Start = -5.0;
uniform float _Curve1Length = 420000.0;
uniform float _Curve1Strength;
uniform float _Curve2Start = -5.0;
uniform float _Curve2Length = 420000.0;
uniform float _Curve2Strength;
uniform float _VCurve1Start = -5.0;
uniform float _VCurve1Length = 420000.0;
uniform float _VCurve1Strength;
uniform float _VCurve2Start = -5.0;
uniform float _VCurve2Length = 420000.0;
uniform float _VCurve2Strength;

uniform float _FogOffset;
uniform float _FogDensity;
uniform vec4 _FogColor = vec4(1.0);

// A turn to one side in the first half of a stretch and back in the second: place and slope, for strength 1.
vec2 turnAt(float z, float start, float len)
{
    float u = clamp(z - start, 0.0, len);
    return u < len * 0.5 ? vec2(u * u, 2.0 * u) : vec2((2.0 * len - u) * u - len * len * 0.5, 2.0 * (len - u));
}

// The road always leaves the view point straight ahead.
float turn(float z, float ahead, float start, float len)
{
    vec2 here = turnAt(z, start, len);
    return turnAt(z + ahead, start, len).x - here.x - here.y * ahead;
}

// One hill over a stretch.
float hillAt(float z, float start, float len)
{
    return 0.5 - 0.5 * cos(6.2831853 * clamp((z - start) / len, 0.0, 1.0));
}

vec3 bend(vec3 p)
{
    float z = _ViewPoint.z;
    float ahead = p.z - z;
    p.xy += vec2(_ConstantHCurveStrength, _ConstantVCurveStrength) * ahead * ahead;
    if (_Curve1Strength != 0.0) p.x += _Curve1Strength * turn(z, ahead, _Curve1Start, _Curve1Length);
    if (_Curve2Strength != 0.0) p.x += _Curve2Strength * turn(z, ahead, _Curve2Start, _Curve2Length);
    if (_VCurve1Strength != 0.0)
        p.y += _VCurve1Strength * (hillAt(p.z, _VCurve1Start, _VCurve1Length) - hillAt(z, _VCurve1Start, _VCurve1Length));
    if (_VCurve2Strength != 0.0)
        p.y += _VCurve2Strength * (hillAt(p.z, _VCurve2Start, _VCurve2Length) - hillAt(z, _VCurve2Start, _VCurve2Length));
    return p;
}

vec4 inPicture(vec3 p)
{
    return ViewProjection * vec4(p - Origin, 1.0);
}

// 0 where the air is clear, 1 where nothing can be seen through it.
float fogAt(vec3 p)
{
    return 1.0 - exp(-_FogDensity * max(0.0, distance(p, Origin) - _FogOffset));
}
