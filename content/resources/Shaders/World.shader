// blend none, cull back, depth write
#include "bend.glsl"
#include "light.glsl"
#include "animated.glsl"
uniform vec4 _Color = vec4(1.0);

[vertex]
in vec3 Position;
in vec3 Normal;
in vec4 Color;      // the less alpha, the more it shines by itself
out vec3 seen;

void main()
{
    vec3 p = shaken((World * vec4(Position, 1.0)).xyz);
    vec3 light = mix(vec3(lampAt(p)), lightOn(normalize(mat3(World) * Normal)), Color.a);
    seen = mix(litBy(light, Color.rgb * _Color.rgb), _FogColor.rgb, fogAt(p));
    gl_Position = inPicture(bend(p));
}

[fragment]
in vec3 seen;
out vec4 Result;

void main()
{
    Result = vec4(seen, 1.0);
}
