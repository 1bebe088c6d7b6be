// blend alpha, cull back, depth write
#include "bend.glsl"
#include "light.glsl"
#include "animated.glsl"
uniform vec4 _Color = vec4(1.0);

[vertex]
in vec3 Position;
in vec3 Normal;
in vec4 Color;      // as in World
out vec4 seen;

// The camera comes through what the runner has slid under: by then it hides neither him nor the road ahead.
float shownAt(vec3 p)
{
    return mix(1.0, 0.12, smoothstep(-0.7, 1.0, _ViewPoint.z - p.z));
}

void main()
{
    vec3 p = shaken((World * vec4(Position, 1.0)).xyz);
    vec3 light = mix(vec3(lampAt(p)), lightOn(normalize(mat3(World) * Normal)), Color.a);
    seen = vec4(mix(litBy(light, Color.rgb * _Color.rgb), _FogColor.rgb, fogAt(p)), 1.0) * shownAt(p);
    gl_Position = inPicture(bend(p));
}

[fragment]
in vec4 seen;
out vec4 Result;

void main()
{
    Result = seen;
}
