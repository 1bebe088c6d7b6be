// blend none, cull back, depth write
#include "bend.glsl"
#include "light.glsl"
// As plain as can be: what the characters' own shader costs shows beside it.

[vertex]
in vec3 Position;
in vec3 Normal;
in vec4 Color;
out vec3 seen;

void main()
{
    vec3 p = (World * vec4(Position, 1.0)).xyz;
    seen = mix(litBy(lightOn(normalize(mat3(World) * Normal)), Color.rgb), _FogColor.rgb, fogAt(p));
    gl_Position = inPicture(bend(p));
}

[fragment]
in vec3 seen;
out vec4 Result;

void main()
{
    Result = vec4(seen, 1.0);
}
